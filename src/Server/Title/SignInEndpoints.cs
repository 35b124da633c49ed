/*
 * Turns the platform's viewer id into a signed-in player, creating the account if need be, and
 * reports how far that player's tutorial has come. The step is sent both in the sign-up answer
 * and, through Fill, in the envelope.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Sign-up and sign-in, and the first requests of the title screen.</summary>
sealed class SignInEndpoints : IEndpoints, IEnvelopePart
{
    public void Add(EndpointTable table)
    {
        table.OnOpen<GameTokenRequest, GameTokenEntity>(ApiName.GameToke, GiveTokens);
        table.On(ApiName.SignUp, SignUp);
    }

    static GameTokenEntity GiveTokens(Call call, GameTokenRequest request)
    {
        int person = request.platform_viewer_id;
        Accounts accounts = call.World.Accounts;
        Player? account = accounts.PlayedBy(person);
        // An id with an account passes. An unknown one passes only if Newcomer is null or names
        // it: with Newcomer 7, an unknown 8 is refused.
        if (person <= 0 || (account is null && person != (accounts.Newcomer ?? person)))
            throw new Refusal("プレイヤーを確認できませんでした。");
        // Thrown before NewAccount and SignIn, so this request neither creates an account nor
        // hands out tokens.
        if (call.World.TakeNewsOfLoss() is { } loss)
            throw new Refusal(loss);
        Tokens tokens = call.SignIn(account ?? call.NewAccount(person));
        call.Player.Get<ProfileBook>().NoteSignIn(call.Now);
        return new() { access_token = tokens.Access, game_token = tokens.Game };
    }

    static SignupEntity SignUp(Call call)
    {
        var tutorial = call.Player.Get<TutorialBook>();
        return new() { tutorial_id = tutorial.TutorialStep, is_agree_to_terms = tutorial.HasAgreed ? 1 : 0 };
    }

    public void Fill(Call call, CommonRepository envelope) => envelope.user_data.tutorial_id = call.Player.Get<TutorialBook>().TutorialStep;
}
