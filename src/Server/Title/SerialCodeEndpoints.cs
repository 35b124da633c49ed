using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Gives presents for serial codes, which are listed in <c>content/World/SerialCodes.json</c>.</summary>
sealed class SerialCodeEndpoints : IEndpoints
{
    /// <param name="Until">The last day on which it is valid; null for no limit.</param>
    /// <param name="Start">Only accounts with this start can use it; null for all accounts.</param>
    sealed record SerialCode(string Code, string Name, Reward[] Gifts, DateOnly? Until = null, Start? Start = null);

    /// <summary>The number of presents that the client's popup can show.</summary>
    const int MostListed = 4;

    static readonly Dictionary<string, SerialCode> codes = Tables
        .Read<SerialCode[]>("World/SerialCodes")
        .ToDictionary(code => code.Code, StringComparer.OrdinalIgnoreCase);

    public void Add(EndpointTable table) => table.On<SerialcodeRequest, SerialcodeEntity>(ApiName.Serialcode, Redeem);

    static SerialcodeEntity Redeem(Call call, SerialcodeRequest request)
    {
        if (
            !codes.TryGetValue(request.serial_code, out SerialCode? code)
            || (code.Start is { } start && start != call.Player.Get<ProfileBook>().Start)
        )
            return Answer(isSuccess: false, "シリアルコードが正しくありません。\r\n入力した文字をご確認ください。");
        if (call.Today > code.Until)
            return Answer(isSuccess: false, "このシリアルコードは有効期限が切れています。");
        if (!call.Player.Get<SerialCodeBook>().Codes.Add(code.Code))
            return Answer(isSuccess: false, "このシリアルコードはすでに使用しています。");
        Receipt receipt = call.Grant(code.Gifts);
        IEnumerable<string> lines = code.Gifts.Take(MostListed).Select(call.Describe).Select(gift => $"{gift.Name} × {gift.Count}");
        string more = code.Gifts.Length > MostListed ? $" ほか{code.Gifts.Length - MostListed}種" : "";
        SerialcodeEntity answer = Answer(isSuccess: true, $"「{code.Name}」を受け取りました。\r\n\r\n{string.Join("\r\n", lines)}{more}");
        answer.reward_list = receipt.AsRewardList(call);
        return answer;
    }

    static SerialcodeEntity Answer(bool isSuccess, string text) => new() { is_success = isSuccess ? 1 : 0, popup_text = text };
}
