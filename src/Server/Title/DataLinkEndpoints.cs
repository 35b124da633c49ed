/*
 * Moves an account between devices by player id and a password that its owner sets beforehand.
 * SetPassword works on the caller's own account, while Show and Link reach the other account
 * through Find. Both run the full password check, so a wrong password counts as a failure on
 * either request, and Link doesn't depend on Show having been called.
 */
using System.Text.RegularExpressions;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Transfers an account to another device.</summary>
sealed partial class DataLinkEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<DataLinkSetPassRequest, DataLinkSetPassEntity>(ApiName.DataLinkSetPass, SetPassword);
        table.On<DataLinkRequest, DataLinkGatUserEntity>(ApiName.DataLinkGetUser, Show);
        table.On<DataLinkRequest, DataLinkExecEntity>(ApiName.DataLinkExec, Link);
    }

    static DataLinkSetPassEntity SetPassword(Call call, DataLinkSetPassRequest request)
    {
        // A password that doesn't fit gets an answer without is_success, and the one set earlier
        // stays in force.
        if (!Allowed().IsMatch(request.password))
            return new();
        call.Player.Get<LinkPasswordBook>().Set(request.password);
        return new() { is_success = 1, open_id = call.Player.OpenId };
    }

    /// <summary>
    /// \A and \z span the whole input; $ would also let a trailing line break through.
    /// </summary>
    [GeneratedRegex(@"\A[0-9A-Za-z]{8,12}\z")]
    private static partial Regex Allowed();

    static DataLinkGatUserEntity Show(Call call, DataLinkRequest request)
    {
        var (account, refusal) = Find(call, request);
        if (account is null)
            return new() { error_text = refusal };
        var profile = account.Get<ProfileBook>();
        return new()
        {
            open_id = account.OpenId,
            player_name = profile.Name,
            player_rank = profile.Rank,
        };
    }

    static DataLinkExecEntity Link(Call call, DataLinkRequest request)
    {
        if (Find(call, request).Account is not { } account)
            return new();
        call.World.Accounts.Link(call.Player, account);
        call.SignOut();
        return new() { is_success = 1 };
    }

    /// <summary>The account to which the request gives access, or the message for the player.</summary>
    static (Player? Account, string Refusal) Find(Call call, DataLinkRequest request)
    {
        // Shared by an unknown id and a wrong password, so the text doesn't say which of them was
        // wrong.
        const string wrong = "プレイヤーIDまたは連携パスワードが違います。";
        if (call.World.Accounts.Find(request.open_id) is not { } account)
            return (null, wrong);
        // Comes before the password check, so trying one's own account counts no failure.
        if (account == call.Player)
            return (null, "この端末で使用中のアカウントです。");
        var password = account.Get<LinkPasswordBook>();
        bool isOpen = password.Opens(request.password, call.Now);
        if (isOpen)
            return (account, "");
        // Asked after Opens, because that try may itself have closed the transfer: the fifth wrong
        // password in a row already gets the message about the pause.
        bool isClosed = password.IsClosed(call.Now);
        return (null, isClosed ? "連携パスワードを続けて間違えたため、現在連携できません。\r\nしばらくしてからお試しください。" : wrong);
    }
}
