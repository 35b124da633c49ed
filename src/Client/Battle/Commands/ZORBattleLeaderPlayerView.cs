using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// The portraits of the characters that act together. The leader is in front. The second character is darker and behind her shoulder, and
/// the third is faint and behind the second. Both are on the leader's left, because there is no room on her right.
/// </summary>
[FromTemplate]
public sealed class ZORBattleLeaderPlayerView : BattleView, IBattleListener
{
    const float FrontScale = 0.66f;
    const float SideScale = 0.52f;
    const float FaintAlpha = 0.25f;
    const int FirstCoveredLane = 3;

    static readonly SKColor charged = new(255, 192, 232);
    static readonly Vector2 beside = new(-104, -26);
    static readonly Vector2 behind = new(-150, -10);

    /// <summary>The portraits, indexed by lane. To move a portrait, move its parent: the face is always at the parent's position.</summary>
    CharacterSkeletonObject[] renderCharacterList = [];

    /// <summary>The opacity of the portraits on the left. It is 0 if they would hide an enemy or its marks.</summary>
    float LeftAlpha => Fight.Enemy.NoteList.Skip(FirstCoveredLane).Any(note => note.HasUnit) ? 0 : 1;

    protected internal override Task Prepare() =>
        Assets.LoadAll<SkeletonData>(SetUp.player_unit_list.Units().SelectMany(UnitLooks.Skeletons));

    public void UnitChanged(ZORBattleNote note)
    {
        if (!note.IsPlayer || !note.HasUnit)
            return;
        CharacterSkeletonObject portrait = renderCharacterList[note.LaneId];
        portrait.Show(note.UnitData, Assets);
        portrait.Place.LocalPosition = -portrait.GetForcusCameraLocalPostion(0);
    }

    public void Show(IReadOnlyList<ZORBattleNote> arrived, ZORBattleNote leader, bool isTurning)
    {
        // Animate only portraits that are already visible. A hidden one still has the position and the size of an earlier choice.
        bool[] moves = [.. renderCharacterList.Select(portrait => isTurning && portrait.Object.Parent!.ActiveSelf)];
        foreach (CharacterSkeletonObject portrait in renderCharacterList)
            portrait.Object.Parent!.SetActive(false);
        int front = arrived.Index().First(each => each.Item == leader).Index;
        if (arrived.Count > 2)
            Stand(Before(2), behind, moves, Math.Min(LeftAlpha, FaintAlpha));
        if (arrived.Count > 1)
            Stand(Before(1), beside, moves, LeftAlpha);
        Stand(leader, Vector2.Zero, moves);

        ZORBattleNote Before(int steps) => arrived[(front + arrived.Count - steps) % arrived.Count];
    }

    void Stand(ZORBattleNote note, Vector2 at, bool[] moves, float alpha = 1)
    {
        CharacterSkeletonObject portrait = renderCharacterList[note.LaneId];
        SceneObject holder = portrait.Object.Parent!;
        bool isFront = at == Vector2.Zero;
        holder.SetActive(true);
        holder.SetAsLastSibling();
        holder.GetOrAdd<CanvasGroup>().Alpha = alpha;
        portrait.SetSelectedColor(isFront);
        if (isFront && note.IsCharge)
            portrait.SetColorChange(charged);
        else
            portrait.SetDefaultColor();
        var to = new Vector3(at, isFront ? FrontScale : SideScale);
        Vector3 from = moves[note.LaneId] ? new Vector3(holder.Place.AnchoredPosition, holder.Place.LocalScale.X) : to;
        GameLoop.Current.Motion.Stop(holder);
        GameLoop.Current.Motion.Play(holder, from, to, new TweenSettings(0.18f, RealTime: true), Put);
        Put(from);

        // The Z of a pose contains its scale.
        void Put(Vector3 pose) => (holder.Place.AnchoredPosition, holder.Place.LocalScale) = (new(pose.X, pose.Y), new(pose.Z, pose.Z, 1));
    }
}
