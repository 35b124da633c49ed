namespace VEM.Character;

/// <summary>The kind of a skill, as the server sends it.</summary>
public enum SkillKind
{
    None = 0,
    Ex = 1,
    Unison = 2,
    Sister = 3,

    /// <summary>A characteristic of an enemy, which is only shown as a text.</summary>
    Characteristic = 5,

    /// <summary>A special skill of a boss, which belongs to the boss's weak gauge.</summary>
    Sp = 10,
}

/// <summary>A skill as it is shown outside battle: a character's, an enemy's, or one at a level that is only previewed.</summary>
public sealed class SkillModel
{
    /// <summary>The cost of a skill that uses up the whole EX gauge. Views show it as "ALL".</summary>
    public const int AllUseExNum = 9999;
    internal const string IconFolder = "Assets/AssetBundles/Sprites/Skill/";
    const int FirstIcon = 100;

    /// <summary>The backgrounds of skill icons, by the first digit of the icon's number.</summary>
    static readonly string[] frames = ["attack", "knockback", "buff", "debuff", "status", "recovery", "special"];

    public SkillKind Type { get; set; }

    /// <summary>The skill's id; 0 for an empty slot.</summary>
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public string Detail { get; set; } = "";
    public int IllustId { get; set; }
    public int Lv { get; set; }
    public int MaxLv { get; set; }

    /// <summary>Whether views show the level.</summary>
    public bool LvEnable { get; set; }
    public int CostExGauge { get; set; }
    public bool IsUnlocked { get; set; }
    public string UnlockCondition { get; set; } = "";

    /// <summary>Whether the player has chosen to raise the skill.</summary>
    public bool IsLvUp { get; set; }

    /// <summary>The skill's present level, if the player has chosen to raise it.</summary>
    public int LvBefore { get; set; }

    // The next three properties describe the skill's awakened form.

    public string SpecificName { get; set; } = "";
    public string SpecificDetail { get; set; } = "";
    public int SpecificCostExGauge { get; set; }

    /// <summary>The text that says when an enemy uses the skill.</summary>
    public string SpCondition { get; set; } = "";

    /// <summary>The text that says what lowers an enemy's weak gauge.</summary>
    public string WeakGaugeDecreaseCondition { get; set; } = "";

    public bool IsSpecificSkill() => !string.IsNullOrEmpty(SpecificDetail);

    /// <summary>Returns the path of the icon; "" if there is none.</summary>
    public string GetIconPath() => IconPath(IllustId);

    /// <summary>Returns the path of the icon's background; "" if there is none.</summary>
    public string GetIconBgPath() => IconBgPath(IllustId);

    public static string IconPath(int iconId) => iconId < FirstIcon ? "" : $"{IconFolder}skill_{iconId:0000}.png";

    public static string IconBgPath(int iconId)
    {
        int category = iconId < 1000 ? iconId / 100 : iconId / 10000;
        return frames.ElementAtOrDefault(category - 1) is { } frame ? $"{IconFolder}Base/btn_skill_{frame}.png" : "";
    }

    /// <summary>Fills the model from the server's record. Without a record, the model stands for an empty slot.</summary>
    public void InjectData(SkillEntity? skill)
    {
        LvEnable = skill is not null;
        skill ??= new SkillEntity();
        Type = (SkillKind)skill.skill_data_type;
        Id = skill.skill_id;
        Name = skill.skill_name;
        Detail = skill.skill_detail;
        IllustId = skill.icon_id;
        Lv = skill.lv;
        MaxLv = skill.max_lv;
        CostExGauge = skill.cost_ex_gauge;
        (IsUnlocked, UnlockCondition) = (skill.is_unlock == 1, skill.unlock_condition);
        (SpecificName, SpecificDetail) = (skill.specific_skill_name, skill.specific_skill_detail);
        SpecificCostExGauge = skill.specific_skill_cost_ex_gauge;
        (SpCondition, WeakGaugeDecreaseCondition) = (
            skill.enemy_special_skill_trigger_text,
            skill.enemy_weak_gauge_decrease_condition_text
        );
    }

    /// <summary>Changes the model to another level of the same skill.</summary>
    public void InjectData(ExSkillLvListEntity step)
    {
        Name = step.ex_skill_name;
        Detail = step.detail;
        IllustId = step.icon_id;
        Lv = step.ex_skill_lv;
        CostExGauge = step.cost_ex_gauge;
        (IsUnlocked, UnlockCondition) = (true, "");
        (SpecificName, SpecificDetail) = (step.specific_skill_name, step.specific_skill_detail);
        SpecificCostExGauge = step.specific_skill_cost_ex_gauge;
    }

    /// <summary>Copies another skill's data, but neither its display settings nor an enemy's conditions.</summary>
    public void Copy(SkillModel other)
    {
        Type = other.Type;
        Id = other.Id;
        Name = other.Name;
        Detail = other.Detail;
        IllustId = other.IllustId;
        Lv = other.Lv;
        MaxLv = other.MaxLv;
        CostExGauge = other.CostExGauge;
        (IsUnlocked, UnlockCondition) = (other.IsUnlocked, other.UnlockCondition);
        SpecificName = other.SpecificName;
        SpecificDetail = other.SpecificDetail;
        SpecificCostExGauge = other.SpecificCostExGauge;
    }
}
