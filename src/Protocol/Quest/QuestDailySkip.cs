namespace VEM.Network.Domain;

public class QuestDailySkipDataRequest : IRequest<QuestDailySkipDataRepository>
{
    /// <summary>2 patrol, 7 practice.</summary>
    public int quest_category;
}

public class QuestDailySkipDataRepository : IResult
{
    public QuestDailySkipDataEntity result = new();
}

/// <summary>The daily quests that can be skipped together.</summary>
public class QuestDailySkipDataEntity
{
    public DailySkipQuestDataEntity[] quest_list = [];
    public DailySkipSisterListEntity[] sister_unit_list = [];
    public int max_skip_count;
    public string[] campaign_list = [];

    /// <summary>The shop in which sisters are exchanged.</summary>
    public int shop_id;
    public int max_sister_count;
}

/// <summary>One stage to skip.</summary>
public class DailySkipQuestDataEntity
{
    public int quest_id;
    public int quest_type;
    public string quest_name = "";
    public int stage_id;
    public string stage_name = "";
    public int is_unlock_skip;
    public int is_clear_final_stage;
    public int clear_stage_count;
    public int all_stage_count;
    public int skip_count;

    /// <summary>The attribute, from 1 to 5, if <see cref="quest_type"/> is 700.</summary>
    public int quest_no;
}

/// <summary>A sister whose extra ability can be used for the skip.</summary>
public class DailySkipSisterListEntity
{
    public int sister_unit_id;
    public int character_id;
    public string character_name = "";
    public string character_name_kana = "";
    public string sister_name = "";
    public int unit_illust_id;
    public int attr_type;
    public int role;
    public int camp;

    /// <summary>Above 0 if she helps.</summary>
    public int is_apply;
    public int is_release_skill;
    public int is_have;
    public int extra_support_skill_id;
    public string extra_support_skill_detail = "";
}

public class QuestDailySkipExecRequest : IRequest<BattleSkipRepository>
{
    public DailySkipExecRequestEntity[] exec_list = [];
}

public class DailySkipExecRequestEntity
{
    public int stage_id;
    public int exec_count;
}

/// <summary>Saves which sisters help.</summary>
public class DailySkipSisterSaveRequest : IRequest<EmptyRepository>
{
    public int[] sister_unit_id_list = [];
}
