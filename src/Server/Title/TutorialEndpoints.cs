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
        beginning.TutorialStep = request.tutorial_id;
        return new TutorialUpdateRepository { result = { tutorial_id = request.tutorial_id } };
    }
}
