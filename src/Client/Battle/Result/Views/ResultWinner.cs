namespace VEM.Battle;

/// <summary>One of the winners in front of a band of her colour, with the experience that she has gained.</summary>
[FromTemplate]
public sealed class ResultWinner : Component
{
    const float ApproachSeconds = 0.5f;
    const float CloseScale = 1.65f;
    static readonly Vector3 closePlace = new(350, -70, 0);

    SkeletonGraphic figure = null!;
    SceneObject back = null!;
    Graphic band = null!;
    SceneObject parameters = null!;
    ZORBattleResultGauge lvGague = null!;
    ZORBattleResultGauge lvFrendGauge = null!;

    /// <summary>The band's colour for each attribute, starting with attribute 1.</summary>
    public SKColor[] Colors { get; set; } = [];

    /// <summary>The id of a character for previews of the template.</summary>
    public int Preview { get; set; }

    public async Task Show(BattleStartUnitListEntity unit, BattleEndUnitDatumListEntity? growth)
    {
        band.Color = Colors[Math.Clamp(unit.attr_type - 1, 0, Colors.Length - 1)];
        parameters.SetActive(growth is not null);
        if (growth is { before: var before, after: var after })
        {
            lvGague.Initialize(LevelOf(before), LevelOf(after));
            lvFrendGauge.Initialize(LoveOf(before), LoveOf(after));
        }
        await ShowPose(unit.unit_illust_id);
    }

    protected override void Start()
    {
        if (Preview > 0)
            ShowPose(Preview).Forget();
    }

    async Task ShowPose(int id)
    {
        string path = CutinArt.NormalPath(id);
        figure.Data = AssetManager.AssetExists(path) ? await AssetWrapper<SkeletonData>.Hold(path, Gone) : null;
    }

    static ZORBattleResultUnitParamData LevelOf(BattleEndUnitDatumEntity unit) =>
        new(unit.lv, unit.current_exp, unit.max_exp, unit.is_max_lv.IsSet());

    static ZORBattleResultUnitParamData LoveOf(BattleEndUnitDatumEntity unit) =>
        new(unit.love_lv, unit.current_love_exp, unit.max_love_exp, unit.is_max_love_lv.IsSet());

    /// <summary>
    /// Moves the band behind all winners, and the gauges in front of them, because each winner's pose overlaps her neighbours.
    /// </summary>
    public void SortInto(SceneObject bands, SceneObject gauges)
    {
        back.SetParentInPlace(bands);
        parameters.SetParentInPlace(gauges);
    }

    public void ComeClose()
    {
        Vector3 from = Place.LocalPosition;
        StartRoutine(stop =>
            ResultMotion.Run(
                ApproachSeconds,
                part =>
                {
                    float eased = 1 - MathF.Pow(1 - part, 3);
                    Place.LocalPosition = Vector3.Lerp(from, closePlace, eased);
                    Place.LocalScale = new Vector3(float.Lerp(1, CloseScale, eased));
                },
                stop
            )
        );
    }
}
