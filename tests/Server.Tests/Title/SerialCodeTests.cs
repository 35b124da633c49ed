/*
 * Tests the redeeming of serial codes: the gifts, the limit of one use for each account, and the
 * expiry. Redeem sends a code and returns the answer, and the stones are read from the envelope of
 * the same answer.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class SerialCodeTests : ServerTestBase
{
    async Task<SerialcodeEntity> Redeem(string code) =>
        (await Ask<SerialcodeRepository>(ApiName.Serialcode, new SerialcodeRequest { serial_code = code })).result;

    [Fact]
    public async Task A_code_gives_its_gifts_once_to_each_account()
    {
        await SignIn(7);
        int before = Envelope.user_data.total_stone;
        SerialcodeEntity answer = await Redeem("WELCOMEABOARD1");
        int after = Envelope.user_data.total_stone;
        Assert.True(answer.is_success == 1 && after > before);
        Assert.Contains($"{ItemTable.Get(ItemTable.Stone).Name} × {after - before}\r", answer.popup_text);
        Assert.Contains(answer.reward_list, gift => gift.reward_id == ItemTable.Stone);

        await Restart();
        // The small letters must be taken for the same code, and its use must be remembered over
        // the restart.
        answer = await Redeem("welcomeaboard1");
        Assert.Equal((0, after), (answer.is_success, Envelope.user_data.total_stone));
        Assert.Contains("すでに", answer.popup_text);

        await SignIn(8);
        Assert.Equal(1, (await Redeem("WELCOMEABOARD1")).is_success);
    }

    [Fact]
    public async Task Unknown_and_expired_codes_give_nothing()
    {
        await SignIn();
        Assert.Equal(0, (await Redeem("WELCOMEABOARD2")).is_success);
        // This is the last second of the year at UTC+9, in which the code still works. One second
        // later it has expired.
        Time.Now = new DateTimeOffset(2025, 12, 31, 23, 59, 59, TimeSpan.FromHours(9));
        Assert.Equal(1, (await Redeem("LANTERNNIGHT25")).is_success);
        // The first account has used the code already, so only a second one can show the refusal
        // for expiry.
        await SignIn(8);
        Time.Now += TimeSpan.FromSeconds(1);
        Assert.Contains("有効期限", (await Redeem("LANTERNNIGHT25")).popup_text);
    }
}
