using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A unit's marker on its lane, or the shadow that shows where it will be.</summary>
[FromTemplate]
public sealed class ZORBattleNoteView : Component
{
    /// <summary>The number of visible cells of a lane. Notes that are further away wait at the edge.</summary>
    public const int ScreenGridMax = 22;
    public const float GridHeight = 288f / ScreenGridMax;
    const float LaneWidth = 72;
    const float PlateWidth = 58;

    /// <summary>The distance between the notes of both teams at the action line.</summary>
    const float LineRoom = 14;

    CanvasGroup group = null!;
    Image notesFaceIcon = null!;
    NoteAttributeView notesAttributeIcon = null!;
    SceneObject rumbleWinObject = null!;
    SceneObject rumbleLoseObject = null!;
    SceneObject unisonObject = null!;
    SceneObject unisonLine = null!;
    SceneObject chargeObject = null!;
    CountLabel stunText = null!;
    CountLabel outCount = null!;

    ZORBattleNote note = null!;

    public float Opacity { get; set; } = 1;

    /// <summary>
    /// Returns the vertical position of a cell relative to the action line: above it for enemies, below it for the player.
    /// </summary>
    public static float HeightOf(float cell, bool isPlayer) =>
        (Math.Min(cell, ScreenGridMax) * GridHeight + LineRoom) * (isPlayer ? -1 : 1);

    public void Initialize(ZORBattleNote shown, Sprite? face)
    {
        notesAttributeIcon.Note = note = shown;
        notesFaceIcon.Sprite = face;
        notesAttributeIcon.Object.SetActive(PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_NotesDetail) == 0);
    }

    public void SetNotePosition(float cell)
    {
        int beyond = (int)MathF.Round(cell) - ScreenGridMax;
        Place.AnchoredPosition = new Vector2(0, HeightOf(cell, note.IsPlayer));
        group.Alpha = Opacity * (beyond > 0 ? 0.65f : 1);
        outCount.Object.Parent!.SetActive(beyond > 0);
        outCount.Show(beyond + note.StunWT);
    }

    /// <param name="unisonLink">
    /// The number of lanes to the next unit of the same unison; 0 for its last unit, null without a unison.
    /// </param>
    public void SetMarks(int? unisonLink, bool? winsRumble, bool isCharge, int stun)
    {
        rumbleWinObject.SetActive(winsRumble == true);
        rumbleLoseObject.SetActive(winsRumble == false);
        unisonObject.SetActive(unisonLink != null);
        unisonLine.SetActive(unisonLink > 0);
        if (unisonLink > 0)
            unisonLine.Place.Size = unisonLine.Place.Size with { X = unisonLink.Value * LaneWidth / Place.LocalScale.X - PlateWidth };
        chargeObject.SetActive(isCharge);
        stunText.Object.Parent!.SetActive(stun > 0);
        stunText.Show(stun);
        notesFaceIcon.Color = stun > 0 ? UnitLooks.Stunned : SKColors.White;
    }
}
