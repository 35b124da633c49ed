using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Shows the names of the effects that a team has received, one after the other, and then hides itself.</summary>
[FromTemplate]
public sealed class ZORBattleEffetTitleView : Component
{
    const int GapMilliseconds = 120;

    TimelinePlayer[] rows = [];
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
        Task[] names = [.. paths.Zip(imageSkilltitle, (path, image) => image.UpdateRender(path))];
        StartRoutine(async stop =>
        {
            foreach ((int index, Task name) in names.Index())
            {
                await name.WaitAsync(stop);
                rows[index].Object.SetActive(true);
                await Clock.Delay(GapMilliseconds, stop);
            }
        });
    }
}
