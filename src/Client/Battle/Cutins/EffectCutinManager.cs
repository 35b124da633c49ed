namespace VEM.Battle;

/// <summary>
/// Plays the characters' own cut-ins, in battles and wherever they are replayed. The returned tasks end when the cut-in is over, or
/// immediately if the character has none.
/// </summary>
[FromTemplate]
public sealed class EffectCutinManager : Component
{
    public const string Key = "Assets/AssetBundles/Skeletons/Cutins.prefab";

    const string BurstAnimation = "cut_6";

    /// <summary>
    /// The seconds of the EX cut-in that are skipped after the close-up of a burst, because the character is already visible.
    /// </summary>
    const float BurstSkips = 0.2f;

    readonly Dictionary<int, CutinArt> cutinData = [];

    Cutin normal = null!;
    Cutin burst = null!;
    Cutin ex = null!;
    EffectUnisonCutin unison = null!;

    /// <summary>Loads the cut-ins of these characters, and forgets those that were loaded before.</summary>
    /// <param name="assets">The manager that keeps the pictures. It releases them when its scene ends.</param>
    public async Task LoadCutin(IEnumerable<int> ids, BattleLoadManager assets)
    {
        cutinData.Clear();
        await Task.WhenAll(ids.Distinct().Select(async id => cutinData[id] = await CutinArt.Load(id, assets)));
    }

    public CutinArt ArtOf(int id) => cutinData.GetValueOrDefault(id) ?? CutinArt.None;

    public bool CheckCutinData(int id) => ArtOf(id).Ex is not null;

    /// <param name="canSkill">Whether an EX skill can follow.</param>
    /// <param name="onInterrupt">Called once, when the animation of the attack should start.</param>
    public Task SetNormalCutin(int id, bool canSkill, bool critical, bool modeChange, Action? onInterrupt = null)
    {
        CutinArt art = ArtOf(id);
        if (art.Normal is null)
        {
            onInterrupt?.Invoke();
            return Task.CompletedTask;
        }
        string animation =
            canSkill ? "cut_2"
            : critical ? "cut_3"
            : "cut_1";
        Cast(normal, art).Act(art.Normal, animation, modeChange);
        return normal.Show(animation, onInterrupt: onInterrupt);
    }

    /// <param name="title">The name of the skill.</param>
    public Task SetExCutin(int id, string title, bool modeChange) => PlayEx(ArtOf(id), title, modeChange, from: 0);

    public async Task SetExBurstCutin(int id, string title, bool modeChange)
    {
        CutinArt art = ArtOf(id);
        if (art.Ex?.FindAnimation(BurstAnimation) is null)
        {
            await SetExCutin(id, title, modeChange: false);
            return;
        }
        Cast(burst, art).Act(art.Ex, BurstAnimation, modeChange);
        await burst.Show();
        await PlayEx(art, title, modeChange, BurstSkips);
    }

    /// <param name="members">The members of the unison. The first one is the leader.</param>
    public Task SetUnisonCutin(IEnumerable<(int Id, bool ModeChange)> members) =>
        unison.PlayCutin([.. members.Select(member => (ArtOf(member.Id), member.ModeChange))]);

    Task PlayEx(CutinArt art, string title, bool modeChange, float from)
    {
        if (art.Ex is null)
            return Task.CompletedTask;
        ex.Title = title;
        Cast(ex, art).Act(art.Ex, "cut_1", modeChange, from);
        return ex.Show(from: from);
    }

    static CutinScene Cast(Cutin cutin, CutinArt art)
    {
        CutinScene scene = cutin.Object.GetInChildren<CutinScene>()!;
        scene.Dress(art);
        return scene;
    }
}
