using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Tutorial;

/// <summary>Knows a new player's progress in the tutorial, and shows its messages and cursors.</summary>
[FromTemplate]
public sealed partial class TutorialManager : SingletonComponent<TutorialManager>
{
    TutorialManageModel model = new();

    /// <summary>Whether the next step is being saved. Stays true if saving fails.</summary>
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

    /// <summary>Sets the player's progress, as the server has sent it.</summary>
    public void InjectProgress(int progress) => model.SetCurrentProgress(progress);

    /// <summary>Returns the last step that the player has completed. The value is a <see cref="Progress"/>.</summary>
    public int GetCurrentProgress() => model.CurrentProgress;

    /// <summary>Returns whether the tutorial isn't finished yet.</summary>
    public bool IsProgression() => model.CurrentProgress < (int)Progress.End;

    /// <summary>Completes the next step.</summary>
    /// <returns>False if it could not be saved. The player has been told, and the client restarts.</returns>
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

    /// <summary>Saves the given step as the player's progress.</summary>
    /// <returns>False if it could not be saved. The player has been told, and the client restarts.</returns>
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
        var waiting = new LatestOperation();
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
        // After some errors the client doesn't restart by itself. Restart it here: the tutorial can only continue from the last saved step.
        if (restarts == HttpClient.Restarts)
            HttpClient.Restart();
        return false;
    }
}
