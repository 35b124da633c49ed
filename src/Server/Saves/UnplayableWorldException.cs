using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace VEM.Server;

/// <summary>The world can't be opened or written now. It is left as it is, and the message tells the player what to do.</summary>
public sealed class UnplayableWorldException(string forPlayer, Exception? cause = null) : Exception(forPlayer, cause)
{
    internal const string NoRoom = "空き容量が足りません。\nディスクの空きをふやしてから、\nもう一度お試しください。";

    const int NoPermission = 3;
    const int ReadOnly = 8;
    const int NotWritten = 10;
    const int Full = 13;
    const int CannotOpen = 14;

    internal static UnplayableWorldException Later() =>
        new(
            "このデータは、新しいバージョンのゲームで\n遊んだものです。データはそのまま残っています。\n新しいバージョンのゲームで開いてください。"
        );

    internal static UnplayableWorldException Foreign() => new("これは、このゲームのデータではありません。");

    internal static UnplayableWorldException Unreadable(string file, string document, Exception cause) =>
        new(
            "このバージョンのゲームでは読めないデータです。\n新しいバージョンで遊んだデータは、そちらで開いてください。\n"
                + $"それでも開けないときは、保存フォルダーの\n{file}をほかの場所へ移すと、\n残してあるコピーから再開できます。",
            new JsonException($"{document} cannot be read: {cause.Message}", cause)
        );

    /// <returns>Null when the cause is neither the disk nor a missing permission.</returns>
    internal static UnplayableWorldException? Of(Exception error, string file) =>
        error switch
        {
            UnplayableWorldException known => known,
            SqliteException { SqliteErrorCode: Full } => new(NoRoom, error),
            SqliteException { SqliteErrorCode: NoPermission or ReadOnly or NotWritten or CannotOpen } or UnauthorizedAccessException => new(
                $"保存フォルダーに書きこめません。\nフォルダーとファイルのアクセス権をご確認ください。\n{Path.GetDirectoryName(Path.GetFullPath(file))}",
                error
            ),
            _ => null,
        };
}
