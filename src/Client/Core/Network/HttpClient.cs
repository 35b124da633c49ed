namespace VEM.Network;

public static class HttpClient
{
    public static Task ErrorPopup(string error) => Task.CompletedTask;
}
