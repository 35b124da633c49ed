/*
 * Tests who may open an account and which tokens are accepted. SignIn stores a pair in AccessToken
 * and GameToken, which the next requests send, so the tests swap these two to play an old or mixed
 * session.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class SignInTests : ServerTestBase
{
    [Fact]
    public async Task A_signed_in_player_keeps_the_account_over_restarts()
    {
        await SignIn();
        Assert.Equal((1000, 1000), (Envelope.code, Envelope.user_data.tutorial_id));
        await Restart();
        await Ask<SignupRepository>(ApiName.SignUp);
        Assert.Equal(1000, Envelope.code);
        Assert.Single(Server.World.Accounts.All);
    }

    [Fact]
    public async Task Only_who_plays_on_this_machine_can_open_an_account()
    {
        await SignIn(7);
        Server.SetLocalPlayer(8, inherits: false);
        await SignIn(8);
        Assert.Equal(1000, Envelope.code);
        // Player 9 was never made a local player, so the request is refused and the number of
        // accounts stays at 2.
        await Ask<GameTokenRepository>(ApiName.GameToke, new GameTokenRequest { platform_viewer_id = 9 });
        Assert.Equal((Refusal.Plain, 2), (Envelope.code, Server.World.Accounts.All.Count));
        await SignIn(7);
        Assert.Equal(1000, Envelope.code);
    }

    [Fact]
    public async Task Missing_old_and_foreign_tokens_are_refused()
    {
        await Ask<SignupRepository>(ApiName.SignUp);
        Assert.Equal(Refusal.BackToTitle, Envelope.code);

        await SignIn(7);
        string old = AccessToken;
        string game = GameToken;
        await SignIn(8);
        // The access token of player 8 is paired with the game token of player 7.
        GameToken = game;
        await Ask<SignupRepository>(ApiName.SignUp);
        Assert.Equal(Refusal.BackToTitle, Envelope.code);

        // Now both tokens belong to player 7, whose session has outlived the sign-in of player 8.
        AccessToken = old;
        await Ask<SignupRepository>(ApiName.SignUp);
        Assert.Equal(1000, Envelope.code);
        // A new sign-in of the same player makes the earlier pair invalid.
        await SignIn(7);
        (AccessToken, GameToken) = (old, game);
        await Ask<SignupRepository>(ApiName.SignUp);
        Assert.Equal(Refusal.BackToTitle, Envelope.code);
    }
}
