namespace VEM.Quest;

/// <summary>The data of an enemy that the player can read before a battle.</summary>
public sealed class EnemyDataModel(QuestStageEnemyEntity enemy)
{
    readonly SkillModel[] skills = [.. (enemy.skill_data ?? []).Select(SkillOf)];

    public QuestStageEnemyEntity Entity => enemy;
    public ResistModel Resist => ResistModel.Of(enemy.resist_data);
    public StatusModel Status => StatusModel.Of(enemy.status_data.base_data, 0).Add(StatusModel.Of(enemy.status_data.add_love_lv, 0));

    public SkillModel[] ExSkills => OfKind(SkillKind.Ex);
    public SkillModel[] SpSkills => OfKind(SkillKind.Sp);

    /// <summary>All skills that are used only under a condition.</summary>
    public IEnumerable<SkillModel> TriggeredSkills => skills.Where(skill => !string.IsNullOrEmpty(skill.SpCondition));

    /// <summary>The texts of the characteristics, each on its own line; "" for none.</summary>
    public string Characteristics => string.Join('\n', OfKind(SkillKind.Characteristic).Select(skill => skill.Detail));

    SkillModel[] OfKind(SkillKind kind) => Array.FindAll(skills, skill => skill.Type == kind);

    static SkillModel SkillOf(SkillEntity entity)
    {
        var skill = new SkillModel();
        skill.InjectData(entity);
        skill.LvEnable = false;
        return skill;
    }
}
