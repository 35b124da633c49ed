using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Ends a request with a message that the client shows. None of the request's changes are saved.</summary>
public sealed class Refusal(string message, int code = Refusal.Plain) : Exception(message)
{
    public const int Plain = AnswerCode.Refused;
    public const int BackToTitle = AnswerCode.BackToTitle;
    public const int NoticeOnly = AnswerCode.Notice;

    public int Code => code;

    /// <summary>
    /// Refuses what an honest player can ask for, such as something that has just sold out. The client shows the message and goes
    /// on.
    /// </summary>
    public static Refusal Notice(string message) => new(message, NoticeOnly);

    internal static Refusal Unreadable() => new("通信内容を読み取れませんでした。");

    internal static Refusal NotSignedIn() => new("ログインの有効期限が切れました。\nタイトルへ戻ります。", BackToTitle);
}
