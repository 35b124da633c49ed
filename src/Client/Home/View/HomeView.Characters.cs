namespace VEM.Home;

// The characters, the positions, the reports and the jukebox. Each `index` is a character's slot, a HomePictureTypes.
public sealed partial class HomeView
{
    const float Distance = 700;

    static readonly int[] centerSlots = [(int)HomePictureTypes.First, (int)HomePictureTypes.Unique, (int)HomePictureTypes.Guest];

    public Task UpdateChara(int index, string? path, string? faceId, bool hasWeapon, bool transformed) =>
        charas[index].UpdateChara(path, faceId, hasWeapon, transformed);

    public void UnloadChara(int index) => charas[index].UnloadChara();

    public void ResetFace(int index) => UpdateFace(index, "face1");

    public void UpdateFace(int index, string? faceId) => charas[index].UpdateFace(faceId);

    /// <inheritdoc cref="HomeCharaView.Say"/>
    public void Say(int index, string text) => charas[index].Say(text);

    /// <summary>Gives the character her usual face, and hides the speech balloon.</summary>
    public void StopTalking(int index)
    {
        ResetFace(index);
        Say(index, "");
    }

    public void DoTapAction(int index) => charas[index].DoTapAction();

    public bool IsTapAction(int index) => charas[index].IsTapAction;

    /// <param name="bgTime">The time of day, counted from 1.</param>
    public void UpdateColor(int index, SKColor color, int bgTime) =>
        charas[index].UpdateColor(color, shadowColors[Math.Clamp(bgTime - 1, 0, shadowColors.Length - 1)]);

    public void UpdateActiveAdvBtn(int index, bool active, bool isNotPlayed) => charas[index].UpdateActiveAdvBtn(active, isNotPlayed);

    /// <summary>Moves a character into the screen, or out of it.</summary>
    /// <param name="posType">The position to which the character belongs.</param>
    /// <param name="direction">1 moves the character to the right, -1 to the left, and 0 switches without animation.</param>
    public async Task UpdateActivationCharas(int index, HomeScreenPosition posType, int direction, bool active)
    {
        HomeCharaView view = charas[index];
        if (direction == 0)
            Activate(index, active);
        else
        {
            view.UpdateActiveButtonRoot(false);
            if (active)
                Activate(index, true);
            float zoom = posType == HomeScreenPosition.Center ? 3 : 0.3f;
            await PlaceMotion.Play(charaBtns[index], active, direction * Distance, zoom, PlaceMotion.Time / 2, Gone);
            Activate(index, active);
        }
        view.UpdateActiveButtonRoot(active);
    }

    void Activate(int index, bool active)
    {
        charas[index].Object.SetActive(active);
        charaBtns[index].SetActive(active);
    }

    public Task HideChara() => Hide(charaCanvasGroup.Object);

    public Task ShowChara() => Show(charaCanvasGroup.Object);

    // Backgrounds -------------------------------------------------------------------------------------------------

    /// <param name="path">The paths of the pictures behind the characters and in front of them.</param>
    public Task UpdateBackground(HomeScreenPosition screen, string[] path) => background.UpdateBackground(screen, path);

    /// <inheritdoc cref="HomeBackgroundView.UpdateActivationBackground"/>
    public Task UpdateActivationBackground(HomeScreenPosition position, int direction, bool active) =>
        background.UpdateActivationBackground(position, direction, active);

    // Reports -----------------------------------------------------------------------------------------------------

    /// <summary>Shows or hides the button that opens the report.</summary>
    public void UpdateHasReport(bool hasReport) => Unique.UpdateActiveReportBtn(hasReport);

    public Task UpdateReportIcon(string path) => reportIconSprite.UpdateRender(path);

    /// <summary>Shows only the reporter, enlarged.</summary>
    public void ChangeReportLayout()
    {
        for (int i = 0; i < charas.Length; i++)
            Activate(i, i == (int)HomePictureTypes.Unique);
        PlaceReporter(new Vector3(-590, -150, 0), 5.3f);
    }

    /// <summary>Shows the reporter together with the other characters again.</summary>
    public void ChangeDefaultLayout()
    {
        foreach (int slot in centerSlots)
            Activate(slot, true);
        PlaceReporter(Vector3.Zero, 1);
    }

    void PlaceReporter(Vector3 position, float scale)
    {
        Place place = charaBtns[(int)HomePictureTypes.Unique].Place;
        place.LocalPosition = position;
        place.LocalScale = new Vector3(scale);
    }

    public void UpdateActiveReportSerifWindow(bool active) => Unique.UpdateActiveSerifWindow(active);

    /// <inheritdoc cref="HomeUniqueCharaView.UpdateReportSerif"/>
    public void UpdateReportSerif(int serifNo) => Unique.UpdateReportSerif(serifNo);

    // The jukebox -------------------------------------------------------------------------------------------------

    public void UpdateJukeboxEffect(bool enable) => jukeboxRoot.SetActive(enable);

    public async Task LoadJukeboxEffect()
    {
        await jukeboxEffect.UpdateRender(JukeboxIcon, isAdjust: true);
        jukeboxEffect.SetAnimation(0, "emotion", loop: true, random: false, 0);
    }

    public Task UpdateJukeBoxSprite(string jukePath, string effectPath) =>
        Task.WhenAll(jukeboxSprite.UpdateRender(jukePath), jukeboxEffectSprite.UpdateRender(effectPath));
}
