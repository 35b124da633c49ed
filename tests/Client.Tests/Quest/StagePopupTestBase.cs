namespace VEM.Tests;

/// <summary>A test that opens the popups of a stage over the home screen, with the real server's data about the stage.</summary>
public abstract class StagePopupTestBase : IDisposable
{
    /// <summary>A stage that the player has cleared with the highest rank.</summary>
    protected const int FirstStage = 10001101;

    protected readonly PlayHost play = new();
    protected readonly Opener opener = new();

    protected StagePopupTestBase() => play.GoTo(Presenter.Home);

    protected QuestStageDetailResultEntity Detail(int stageId = FirstStage) =>
        Call<QuestStageDetailRequestEntity, QuestStageDetailRepository>(ApiName.MainStageDetail, new() { stage_id = stageId }).result;

    protected TAnswer Call<TRequest, TAnswer>(ApiName name, TRequest request)
        where TRequest : IRequest
        where TAnswer : class, IResult => play.Host.Await(RepositoryClient.Get<TRequest, TAnswer>(name, request))!;

    /// <summary>Waits until the popup that this task has opened is ready, and returns the task.</summary>
    protected T Open<T>(T asking)
        where T : Task
    {
        play.Settle();
        return asking;
    }

    protected void AssertSees(params string[] texts) => Assert.All(texts, text => Assert.Contains(text, play.Texts));

    public void Dispose()
    {
        opener.Dispose();
        play.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>A stand-in for the screens that open the popups.</summary>
    protected sealed class Opener : ActionPresenter
    {
        public Task<IPopupData> Popup<T>(IPopupModel model)
            where T : PopupPresenterBase, new() => Ask<T>(model);
    }
}
