/*
 * Tests how a device takes over another account with that account's open id and a password. Most
 * tests call Begin first. It stores the account of device 7 in openId and leaves device 8 signed
 * in, and Request falls back on that field when a test names no account. Look only asks what would
 * be found and returns an error text on refusal, while Link carries out the move and returns 1 or
 * 0. After a link, the tests sign in again and compare Me with the account they expect.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class DataLinkTests : ServerTestBase
{
    const string Password = "Harbor2026";
    string openId = "";

    /// <summary>
    /// Creates two devices with an account each. The account of the first one has a password, so another device can take it over.
    /// </summary>
    async Task Begin()
    {
        await SignIn(7);
        openId = await SetPassword(Password);
        // Device 8 comes last because the requests after Begin are sent with the tokens of the
        // latest sign-in.
        await SignIn(8);
    }

    async Task<string> SetPassword(string password) =>
        (await Ask<DataLinkSetPassRepository>(ApiName.DataLinkSetPass, new DataLinkSetPassRequest { password = password })).result.open_id;

    async Task<DataLinkGatUserEntity> Look(string password, string? id = null) =>
        (await Ask<DataLinkGatUserRepository>(ApiName.DataLinkGetUser, Request(password, id))).result;

    async Task<int> Link(string password, string? id = null) =>
        (await Ask<DataLinkExecRepository>(ApiName.DataLinkExec, Request(password, id))).result.is_success;

    /// <summary>
    /// Only null falls back on openId. An empty id is sent as it is, and the tests use that as a
    /// wrong name.
    /// </summary>
    DataLinkRequest Request(string password, string? id) => new() { open_id = id ?? openId, password = password };

    string Me => Player.OpenId;

    [Fact]
    public async Task A_device_moves_to_another_account_and_back()
    {
        await Begin();
        // Device 8 needs a password on its own account too, or it could not come back to it
        // further down.
        string own = await SetPassword("Lantern88");
        DataLinkGatUserEntity found = await Look(Password);
        Assert.Equal((openId, "旅の団長", 12, ""), (found.open_id, found.player_name, found.player_rank, found.error_text));

        Assert.Equal(1, await Link(Password));
        // The restart shows that the link has been saved and isn't only held in memory.
        await Restart();
        await SignIn(8);
        Assert.Equal(openId, Me);

        // The device from which the account was taken gets a new account, and can't reach the old one any more.
        await SignIn(7);
        Assert.DoesNotContain(Me, (string[])[openId, own]);

        await SignIn(8);
        // The id must be given here, since openId still names the account that the device is
        // leaving.
        Assert.Equal(1, await Link("Lantern88", own));
        await SignIn(8);
        Assert.Equal(own, Me);
    }

    [Fact]
    public async Task The_device_that_loses_its_account_is_signed_out()
    {
        await Begin();
        (string access, string game) = (AccessToken, GameToken);
        // Device 7 signs in once more to get a working pair of tokens. Those of device 8 are then
        // put back, so that the link is asked for by device 8.
        await SignIn(7);
        (string lostAccess, string lostGame) = (AccessToken, GameToken);
        (AccessToken, GameToken) = (access, game);
        Assert.Equal(1, await Link(Password));
        (AccessToken, GameToken) = (lostAccess, lostGame);
        await Ask<SignupRepository>(ApiName.SignUp);
        Assert.Equal(Refusal.BackToTitle, Envelope.code);
    }

    [Theory]
    [InlineData("Harbor2027", null)]
    [InlineData("harbor2026", null)]
    [InlineData("", null)]
    [InlineData(Password, "100000099")]
    [InlineData(Password, "-1")]
    [InlineData(Password, "")]
    public async Task Wrong_names_and_passwords_open_nothing(string password, string? id)
    {
        await Begin();
        string before = Me;
        // The wrong passwords differ in one digit, in case only, or are empty. The wrong ids come
        // with the right password, so the id alone has to cause the refusal.
        Assert.Contains("違います", (await Look(password, id)).error_text);
        Assert.Equal(0, await Link(password, id));
        await SignIn(8);
        Assert.Equal(before, Me);
    }

    [Fact]
    public async Task An_account_without_a_password_opens_to_nobody()
    {
        await SignIn(7);
        // Begin is not used here because it would set a password. The field is filled by hand
        // instead.
        openId = Me;
        await SignIn(8);
        // An empty password must not match an account that has none.
        Assert.NotEqual("", (await Look("")).error_text);
        // Me is now the account of device 8 itself, which gets a text of its own, "in use".
        Assert.Contains("使用中", (await Look("", Me)).error_text);
    }

    [Fact]
    public async Task Guessing_closes_an_account_for_a_while_even_over_a_restart()
    {
        await Begin();
        // The guesses run from Guess0000 to Guess0004. After these five, even the right password
        // is refused.
        for (int i = 0; i < 5; i++)
            await Look($"Guess000{i}");
        await Restart();
        Assert.Contains("しばらく", (await Look(Password)).error_text);
        Assert.Equal(0, await Link(Password));
        Time.Now += TimeSpan.FromMinutes(31);
        Assert.Equal("", (await Look(Password)).error_text);
    }

    [Theory]
    [InlineData("Abcdef7", 0)]
    [InlineData("Abcdefg8", 1)]
    [InlineData("Abcdefghij12", 1)]
    [InlineData("Abcdefghij123", 0)]
    [InlineData("ほしのみなとへようこそ", 0)]
    [InlineData("Abcdefg8\n", 0)]
    public async Task Passwords_have_8_to_12_letters_and_digits(string password, int isSuccess)
    {
        await SignIn();
        var answer = await Ask<DataLinkSetPassRepository>(ApiName.DataLinkSetPass, new DataLinkSetPassRequest { password = password });
        // Lengths 7 and 13 fail, while 8 and 12 pass. The Japanese text has 11 characters and
        // fails because of its letters, and a line break at the end isn't overlooked. The open id
        // is filled in only on success.
        Assert.Equal((isSuccess, isSuccess > 0), (answer.result.is_success, answer.result.open_id.Length > 0));
    }

    [Fact]
    public async Task A_deleted_account_is_gone_and_its_number_too()
    {
        await Begin();
        string deleted = Me;
        string first = (await Ask<AccountDeleteRepository>(ApiName.AccountDelete, new AccountDeleteRequest())).result.native_user_id;
        Assert.NotEqual("", first);
        Assert.Equal(1000, Envelope.code);
        // The tokens are still those of the deleted account, so this request is sent back to the
        // title.
        await Ask<SignupRepository>(ApiName.SignUp);
        Assert.Equal(Refusal.BackToTitle, Envelope.code);
        await Restart();
        Assert.Equal([openId], Server.World.Accounts.All.Select(player => player.OpenId));
        await SignIn(8);
        // Device 8 gets a fresh account, which must not reuse the number of the deleted one.
        Assert.DoesNotContain(Me, (string[])[openId, deleted]);
    }
}
