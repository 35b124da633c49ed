using static VEM.Title.ITutorialManageModel;

namespace VEM.Title;

/// <summary>Knows how far a new player's tutorial has come, and guides through it with messages and cursors.</summary>
[FromTemplate]
public sealed partial class TutorialManager : SingletonComponent<TutorialManager>
{
    TutorialManageModel model = new();

    /// <summary>Raised while the next step is being saved; lowered when the server has it.</summary>
    public bool isNetConnect { get; private set; }

    public bool IniInitialize()
    {
        model = new TutorialManageModel();
        isNetConnect = false;
        HideOverlay();
        return true;
    }

    protected override void OnEnable() => HttpClient.Restarting += HideOverlay;

    protected override void OnDisable() => HttpClient.Restarting -= HideOverlay;

    /// <summary>Takes over the step that the server knows.</summary>
    public void InjectProgress(int progress) => model.SetCurrentProgress(progress);

    /// <summary>The last step that the player has completed, a <see cref="Progress"/>.</summary>
    public int GetCurrentProgress() => model.CurrentProgress;

    /// <summary>Whether the tutorial still runs.</summary>
    public bool IsProgression() => model.CurrentProgress < (int)Progress.End;

    /// <summary>Completes the next step.</summary>
    /// <returns>False when it could not be saved; the player has been told, and the client begins anew.</returns>
    public async Task<bool> UpdateProgress()
    {
        isNetConnect = true;
        int next = ServerStep(model.CurrentProgress + 1);
        if (!await Save(next))
            return false;
        model.SetCurrentProgress(next);
        isNetConnect = false;
        return true;
    }

    /// <summary>Sets the tutorial to a step.</summary>
    /// <returns>False when it could not be saved; the player has been told, and the client begins anew.</returns>
    public async Task<bool> UpdateProgress(int progress)
    {
        if (!await Save(ServerStep(progress)))
            return false;
        model.SetCurrentProgress(progress);
        return true;
    }

    static int ServerStep(int progress) => progress == (int)Progress.End ? (int)Progress.End_0 : progress;

    static async Task<bool> Save(int step)
    {
        int restarts = HttpClient.Restarts;
        var request = new TutorialUpdateRequest { tutorial_id = step };
        var waiting = new LatestOrder();
        LoadingController.CoverLate(waiting.Begin()).Forget();
        var answer = await RepositoryClient.Get<TutorialUpdateRequest, TutorialUpdateRepository>(
            ApiName.TutorialUpdate,
            request,
            onSuccess: waiting.Cancel,
            onError: waiting.Cancel
        );
        waiting.Cancel();
        if (answer is not null)
            return true;
        // After some refusals the client could go on, but no screen knows a way from here. A new start finds the last saved step.
        if (restarts == HttpClient.Restarts)
            HttpClient.Restart();
        return false;
    }
}
