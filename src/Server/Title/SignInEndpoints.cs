using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What an account has agreed to and how far its tutorial is.</summary>
public sealed class Beginning
{
    /// <summary>-1 until the account's first sign-up.</summary>
    public int TutorialStep { get; set; } = -1;
    public bool HasAgreed { get; set; }
}

/// <summary>The way in: tokens, sign-up and the title's first questions.</summary>
sealed class SignInEndpoints : IEndpoints, IEnvelopePart
{
    public void Add(EndpointTable table)
    {
        table.OnOpen<GameTokenRequest, GameTokenRepository>(ApiName.GameToke, GiveTokens);
        table.On(ApiName.SignUp, SignUp);
    }

    static GameTokenRepository GiveTokens(Call call, GameTokenRequest request)
    {
        if (request.platform_viewer_id <= 0)
            throw new Refusal("プレイヤーを確認できませんでした。");
        call.Player = call.World.Accounts.SignIn(request.platform_viewer_id);
        return new GameTokenRepository { result = { access_token = call.Player.AccessToken, game_token = call.Player.GameToken } };
    }

    static SignupRepository SignUp(Call call)
    {
        var beginning = call.Player.Get<Beginning>();
        if (beginning.TutorialStep < 0)
            beginning.TutorialStep = call.World.Options.FirstTutorialStep;
        return new SignupRepository { result = { tutorial_id = beginning.TutorialStep, is_agree_to_terms = beginning.HasAgreed ? 1 : 0 } };
    }

    public void Fill(CommonRepository envelope, Player player, World world) =>
        envelope.user_data.tutorial_id = Math.Max(0, player.Get<Beginning>().TutorialStep);
}
