/*
 * Checks how RepositoryClient reads, remembers and keeps the server's answers. Server.Interfere
 * replaces an answer, refuses a call or merely counts calls, and GetToken and GetQuests send the
 * requests.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class ServerCallTests : SignedInTestBase
{
    [Fact]
    public void Answers_are_read_plain_or_masked_with_either_mask()
    {
        foreach (string mask in (string[])["", Server.Masks.Request, Server.Masks.Answer])
        {
            // The mask's length goes into the name, so an answer left over from a mask of another
            // length would not match.
            string name = $"あかり{mask.Length}";
            string body = $"{{\"code\":1000,\"new_key\":{{}},\"result\":{{\"game_token\":\"{name}\"}}}}";
            Server.Interfere = _ => new() { Body = BodyMask.Apply(body, mask) };
            Assert.Equal(name, Host.Await(GetToken())!.result.game_token);
        }
    }

    [Fact]
    public void A_remembered_answer_needs_no_call()
    {
        int calls = 0;
        Server.Interfere = _ =>
        {
            calls++;
            return null;
        };
        // Relies on a token answer being remembered before the test begins. The same object must
        // come back, with no call counted.
        IResult? remembered = RepositoryClient.Get(ApiName.GameToke);
        Assert.Same(remembered, Host.Await(GetToken(returnOldRepository: true)));
        Assert.Equal(0, calls);

        // With nothing remembered, the same request has to go to the server exactly once.
        RepositoryClient.Remove(ApiName.GameToke);
        Assert.NotNull(Host.Await(GetToken(returnOldRepository: true)));
        Assert.Equal(1, calls);
    }

    /// <summary>After a refused call, screens still use the last answer, for example to know which quests are open.</summary>
    [Fact]
    public void A_notice_leaves_what_the_server_has_told_before()
    {
        QuestTopRepository? told = Host.Await(GetQuests());
        Assert.NotNull(told);
        Server.Interfere = _ => new() { Refusal = Refusal.Notice("ただいま混み合っています。") };
        // Kept as a task, because the message has to be closed before the result is awaited.
        Task<QuestTopRepository?> refused = GetQuests();
        Play.WaitFor("ただいま混み合っています。");
        Play.Tap("閉じる");
        Assert.Null(Host.Await(refused));
        // The refused call itself yields null, yet the earlier answer stays stored as the same
        // object.
        Assert.Same(told, RepositoryClient.Get(ApiName.QuestTop));

        static Task<QuestTopRepository?> GetQuests() =>
            RepositoryClient.Get<RequestBase, QuestTopRepository>(ApiName.QuestTop, new RequestBase());
    }

    /// <summary>
    /// By default the server is asked even when an answer is remembered, which the test of the
    /// masks needs in each round.
    /// </summary>
    static Task<GameTokenRepository?> GetToken(bool returnOldRepository = false) =>
        RepositoryClient.Get<GameTokenRequest, GameTokenRepository>(
            ApiName.GameToke,
            new GameTokenRequest { platform_viewer_id = 7 },
            returnOldRepository
        );
}
