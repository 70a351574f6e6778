export interface ChatAnswer {
  status: number;
  data: unknown;
}

interface ChatService {
  deleteConversations: () => Promise<ChatAnswer>;
}

let service: ChatService | undefined;

/** The chat's requests lie above the store; the chat hands them in when it is loaded. */
export function setChatService(chatService: ChatService) {
  service = chatService;
}

export function getChatService() {
  if (!service) {
    throw new Error('The chat has not handed in its requests');
  }
  return service;
}
