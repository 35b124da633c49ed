namespace VEM.Server;

/// <summary>The server says no: the client shows the message. Nothing that the call did is kept.</summary>
public sealed class Refusal(string message, int code = Refusal.Plain) : Exception(message)
{
    /// <summary>An error after which the client starts anew.</summary>
    public const int Plain = 5000;

    /// <summary>Sends the player back to the title.</summary>
    public const int BackToTitle = 2002;

    /// <summary>A notice after which the client goes on.</summary>
    public const int NoticeOnly = 6003;

    public int Code => code;

    /// <summary>For what a player can ask for in good faith: the client shows it and goes on.</summary>
    public static Refusal Notice(string message) => new(message, NoticeOnly);

    internal static Refusal Unreadable() => new("通信内容を読み取れませんでした。");

    internal static Refusal NotSignedIn() => new("ログインの有効期限が切れました。\nタイトルへ戻ります。", BackToTitle);
}
