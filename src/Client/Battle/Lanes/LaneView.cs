using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// One team's half of a lane. Its marker doesn't move while the lanes are hidden, so that the player sees afterwards how far an attack has
/// pushed the marker back.
/// </summary>
[FromTemplate]
public sealed class LaneView : Component
{
    const float StepCells = 1f / ZORBattleMain.StepsPerCountTick;
    const float GlideSpeed = StepCells * ZORBattleMain.StepsPerSecond;
    const float JumpSeconds = 0.3f;

    ZORBattleNoteView marker = null!;
    ZORBattleNoteView shadow = null!;
    Image trail = null!;
    SceneObject arrow = null!;
    SceneObject highlight = null!;
    TimelinePlayer flash = null!;
    Image bomb = null!;
    TimelinePlayer explosion = null!;

    /// <summary>The position of the note, including the fifths of a cell that it has moved since the last count tick.</summary>
    float cell;
    float shownCell;
    float speed = GlideSpeed;
    int lastCount;
    float? trailFrom;

    public ZORBattleNote? Note { get; private set; }

    /// <summary>Whether the lane is highlighted, because the player points at the enemy on it.</summary>
    public bool IsSelected { get; set; }

    public void Initialize(ZORBattleNote note, Sprite? face)
    {
        Note = note.HasUnit ? note : null;
        Object.SetActive(note.HasUnit);
        marker.Initialize(note, face);
        shadow.Initialize(note, face);
        shownCell = ZORBattleNoteView.ScreenGridMax;
        Jump(hasTrail: false);
        HideShadowNote();
    }

    public void Glide(bool isBackwards)
    {
        cell =
            Note!.NoteCount != lastCount
                ? Note.NoteCount
                : Math.Clamp(cell + (isBackwards ? StepCells : -StepCells), 0, ZORBattleNote.GridMax);
        lastCount = Note.NoteCount;
    }

    public void Move(NoteMotion motion)
    {
        Jump(hasTrail: motion is NoteMotion.KnockBack or NoteMotion.StartDash);
        if (motion is NoteMotion.Charge or NoteMotion.UnisonWait)
            flash.Play();
    }

    void Jump(bool hasTrail)
    {
        cell = lastCount = Note?.NoteCount ?? 0;
        speed = Math.Max(Math.Abs(cell - shownCell) / JumpSeconds, GlideSpeed);
        trailFrom = hasTrail ? shownCell : null;
    }

    public void Explode()
    {
        explosion.Place.AnchoredPosition = marker.Place.AnchoredPosition;
        explosion.Play();
    }

    /// <summary>Shows where the note will be, with the marks that it will have there.</summary>
    public void ShowShadow(int at, int? unisonLink = null, bool? winsRumble = null, bool isCharge = false)
    {
        if (Note is null || Note.Team.IsFrozen)
            return;
        shadow.Object.SetActive(true);
        shadow.SetNotePosition(at);
        shadow.SetMarks(unisonLink, winsRumble, isCharge, stun: 0);
        Span(arrow, Note.NoteCount, at);
    }

    /// <summary>Shows by how many cells a head start has moved the note forward.</summary>
    public void ShowHeadStart(int cells) => Span(arrow, Note!.NoteCount + cells, Note.NoteCount);

    public void HideShadowNote()
    {
        shadow.Object.SetActive(false);
        arrow.SetActive(false);
    }

    protected override void Update()
    {
        if (Note is not { } note)
            return;
        if (note.NoteCount != lastCount)
            Jump(hasTrail: false);
        float step = speed * Clock.Delta;
        shownCell += Math.Clamp(cell - shownCell, -step, step);
        if (Math.Abs(cell - shownCell) <= StepCells)
            speed = GlideSpeed;
        marker.SetNotePosition(shownCell);
        marker.SetMarks(note.IsWait ? note.UnisonLink ?? 0 : note.UnisonLink, note.WinsRumble, note.IsCharge, note.StunWT);
        highlight.SetActive(IsSelected || note.IsArrive);
        DrawTrail();
        DrawBomb(note.Bomb);
    }

    /// <summary>Draws the trail of a note that has jumped. It stays for a moment, then shrinks towards the marker.</summary>
    void DrawTrail()
    {
        if (trailFrom is { } from && speed == GlideSpeed)
        {
            from += (shownCell - from) * Math.Min(8 * Clock.Delta, 1);
            trailFrom = Math.Abs(shownCell - from) < 0.5f ? null : from;
        }
        Span(trail.Object, trailFrom ?? shownCell, shownCell);
    }

    /// <summary>Stretches a picture from one cell to another. The picture must point upwards.</summary>
    void Span(SceneObject picture, float fromCell, float toCell)
    {
        float from = ZORBattleNoteView.HeightOf(fromCell, Note!.IsPlayer);
        float to = ZORBattleNoteView.HeightOf(toCell, Note.IsPlayer);
        picture.SetActive(Math.Abs(to - from) > 1);
        if (!picture.ActiveSelf)
            return;
        picture.Place.AnchoredPosition = new Vector2(0, (from + to) / 2);
        picture.Place.Size = picture.Place.Size with { Y = Math.Abs(to - from) };
        picture.Place.Rotation = to > from ? 0 : 180;
    }

    void DrawBomb(ZORBattleSkillData? placed)
    {
        bomb.Object.SetActive(placed is not null);
        if (placed is null)
            return;
        bomb.Place.AnchoredPosition = new Vector2(0, ZORBattleNoteView.HeightOf(placed.SkillValue1, Note!.IsPlayer));
        double period = placed.Time switch
        {
            >= 1 and <= 5 => 0.3,
            >= 6 and <= 10 => 1,
            _ => 0,
        };
        bomb.Alpha = period == 0 ? 1 : (float)Math.Abs(Clock.RealNow / period % 2 - 1);
    }
}
