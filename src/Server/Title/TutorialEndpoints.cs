using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A new player's way through the tutorial.</summary>
sealed class TutorialEndpoints : IEndpoints, IStartPart
{
    const int End = Beginning.TutorialEnd;

    public void Prepare(Call call, Start start) => call.Player.Get<Beginning>().TutorialStep = start == Start.Seasoned ? End : 0;

    public void Add(EndpointTable table) => table.On<TutorialUpdateRequest, TutorialUpdateRepository>(ApiName.TutorialUpdate, SaveProgress);

    static TutorialUpdateRepository SaveProgress(Call call, TutorialUpdateRequest request)
    {
        var beginning = call.Player.Get<Beginning>();
        bool isStep = request.tutorial_id is (>= 0 and < 14) or End;
        if (!isStep || (beginning.TutorialStep == End && request.tutorial_id != End))
            throw new Refusal("チュートリアルを記録できませんでした。");
        // Whoever skips the tutorial leaps over its steps, and finds the prologue unread in the library.
        if (request.tutorial_id == beginning.TutorialStep + 1)
            call.Player.Get<StoryProgress>()
                .Read.UnionWith(EpisodeTable.All.Where(episode => episode.Lesson == request.tutorial_id).Select(episode => episode.Id));
        beginning.TutorialStep = request.tutorial_id;
        return new TutorialUpdateRepository { result = { tutorial_id = request.tutorial_id } };
    }
}
