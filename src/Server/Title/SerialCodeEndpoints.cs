using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The serial codes that a player has used.</summary>
public sealed class UsedSerialCodes
{
    public HashSet<string> Codes { get; set; } = [];
}

/// <summary>Gifts for codes; <c>content/World/SerialCodes.json</c> lists them.</summary>
sealed class SerialCodeEndpoints : IEndpoints
{
    /// <param name="Gifts">Items with their counts.</param>
    /// <param name="Until">The last day; none for a code that stays.</param>
    sealed record SerialCode(string Code, string Name, Dictionary<int, int> Gifts, DateOnly? Until);

    static readonly Dictionary<string, SerialCode> codes = Tables
        .Read<SerialCode[]>("World/SerialCodes")
        .ToDictionary(code => code.Code, StringComparer.OrdinalIgnoreCase);

    public void Add(EndpointTable table) => table.On<SerialcodeRequest, SerialcodeRepository>(ApiName.Serialcode, Redeem);

    static SerialcodeRepository Redeem(Call call, SerialcodeRequest request)
    {
        if (!codes.TryGetValue(request.serial_code, out SerialCode? code))
            return Answer(false, "シリアルコードが正しくありません。\r\n入力した文字をご確認ください。");
        if (DateOnly.FromDateTime(call.Now.DateTime) > code.Until)
            return Answer(false, "このシリアルコードは有効期限が切れています。");
        if (!call.Player.Get<UsedSerialCodes>().Codes.Add(code.Code))
            return Answer(false, "このシリアルコードはすでに使用しています。");
        foreach (var (item, count) in code.Gifts)
            call.Give(item, count);
        string gifts = string.Join("\r\n", code.Gifts.Select(gift => $"{ItemTable.Find(gift.Key)?.Name} × {gift.Value}"));
        return Answer(true, $"「{code.Name}」を受け取りました。\r\n\r\n{gifts}");
    }

    static SerialcodeRepository Answer(bool isSuccess, string text) =>
        new() { result = { is_success = isSuccess ? 1 : 0, popup_text = text } };
}
