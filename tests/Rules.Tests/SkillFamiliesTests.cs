/*
 * Guards the groups of skill types against silent change. It writes each group as one line of text
 * and compares the lines with a list that lies beside the test program.
 */
namespace VEM.Rules.Tests;

public sealed class SkillFamiliesTests
{
    const string Listed = "SkillFamilies.txt";

    /// <summary>
    /// The groups are made from parts of the types' names, so a new or corrected name could change battles without anybody noticing.
    /// </summary>
    [Fact]
    public void Every_group_has_the_skill_types_that_are_listed()
    {
        (string Name, IEnumerable<SkillType> Types)[] groups =
        [
            (nameof(SkillFamilies.AttackUps), SkillFamilies.AttackUps),
            (nameof(SkillFamilies.CriticalUps), SkillFamilies.CriticalUps),
            (nameof(SkillFamilies.CriticalDamageUps), SkillFamilies.CriticalDamageUps),
            (nameof(SkillFamilies.UnisonDamageUps), SkillFamilies.UnisonDamageUps),
            (nameof(SkillFamilies.DamageUps), SkillFamilies.DamageUps),
            (nameof(SkillFamilies.DamageDowns), SkillFamilies.DamageDowns),
            (nameof(SkillFamilies.AboutHp), SkillFamilies.AboutHp),
            .. SkillFamilies.ReleasableKinds.Select((kind, i) => ($"Released by {i + 1}", (IEnumerable<SkillType>)kind)),
            .. from flash in ZORBattleSkillEffectManager.Flashes
            where flash.Value is not null
            group flash.Key by flash.Value into types
            orderby types.Key
            select ($"Flash {types.Key}", (IEnumerable<SkillType>)types),
        ];
        // The types are sorted, so their order within a group is free. The order of the groups
        // themselves still counts.
        string[] now = [.. groups.Select(group => $"{group.Name}: {string.Join(' ', group.Types.Order())}")];

        string file = Path.Combine(AppContext.BaseDirectory, Listed);
        // A missing list reads as empty, so the test fails with its message rather than with an
        // exception.
        string[] listed = File.Exists(file) ? File.ReadAllLines(file) : [];
        // Written before the assertion, so that after a failure the new list is there to compare
        // or to adopt.
        File.WriteAllLines(file + ".now", now);
        Assert.True(now.SequenceEqual(listed), $"The groups have changed. If they should, {file}.now takes the place of {Listed}.");
    }
}
