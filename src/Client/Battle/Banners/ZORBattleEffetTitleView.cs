using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The names of the effects that a side has been granted. They come one after the other, and go by themselves.</summary>
public sealed class ZORBattleEffetTitleView : Component
{
    const int GapMilliseconds = 120;

    [FromTemplate]
    TimelinePlayer[] rows = [];

    [FromTemplate]
    SpriteView[] imageSkilltitle = [];

    public void Initialize(IReadOnlyList<SkillType> types)
    {
        string[] paths =
        [
            .. types
                .Distinct()
                .Select(type => $"Assets/AssetBundles/Sprites/Skill/SkillTitle/skill_ef_{(int)type}.png")
                .Where(AssetManager.AssetExists)
                .Take(rows.Length),
        ];
        StopRoutines();
        Array.ForEach(rows, row => row.Object.SetActive(false));
        StartRoutine(async stop =>
        {
            foreach ((int index, string path) in paths.Index())
            {
                rows[index].Object.SetActive(true);
                imageSkilltitle[index].UpdateRender(path).Forget();
                await Clock.Delay(GapMilliseconds, stop);
            }
        });
    }
}
