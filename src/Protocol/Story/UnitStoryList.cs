/*
 * Lists characters, each with the episodes of their story, in the same ScenarioDetailEntity that
 * main and event stories use.
 */
namespace VEM.Network.Domain;

public class UnitStoryListRepository : IResult
{
    public UnitStoryChapterListEntity result = new();
}

public class UnitStoryChapterListEntity
{
    public UnitStoryChapterEntity[] unit_list = [];
}

public class UnitStoryChapterEntity
{
    public int character_id;
    public int unit_id;
    /// <summary>
    /// A text here, although QuestStageEnemyEntity has a number under the same name.
    /// </summary>
    public string unit_illust_id = "";
    public int unit_view_type;
    public string character_name = "";
    public string character_name_kana = "";
    public string unit_name = "";
    public int love_lv;
    public int notice_flg;

    /// <summary>The id of the player's own copy of this character's card.</summary>
    public int u_unit_id;
    public ScenarioDetailEntity[] scenario_list = [];
}
