using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The steps of the tutorial for a new player.</summary>
sealed class TutorialEndpoints : IEndpoints, IStartPart
{
    const int End = TutorialBook.TutorialEnd;

    public void Prepare(Call call, Start start) => call.Player.Get<TutorialBook>().TutorialStep = start == Start.Seasoned ? End : 0;

    public void Add(EndpointTable table) => table.On<TutorialUpdateRequest, TutorialUpdateEntity>(ApiName.TutorialUpdate, SaveProgress);

    static TutorialUpdateEntity SaveProgress(Call call, TutorialUpdateRequest request)
    {
        var tutorial = call.Player.Get<TutorialBook>();
        bool isStep = request.tutorial_id is (>= 0 and < 14) or End;
        if (!isStep || (tutorial.TutorialStep == End && request.tutorial_id != End))
            throw new Refusal("チュートリアルを記録できませんでした。");
        // A player who skips the tutorial also skips its steps, so the prologue stays unread in the library.
        if (request.tutorial_id == tutorial.TutorialStep + 1)
        {
            foreach (Episode episode in EpisodeTable.All.Where(episode => episode.Lesson == request.tutorial_id))
                call.Read(episode);
        }
        tutorial.TutorialStep = request.tutorial_id;
        return new() { tutorial_id = request.tutorial_id };
    }
}
