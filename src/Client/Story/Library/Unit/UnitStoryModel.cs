namespace VEM.Story;

public sealed class UnitStoryModel(UnitStoryChapterEntity unit)
    : StoryModel(unit.unit_id, unit.character_name, unit.notice_flg, unit.scenario_list)
{
    public int CharaId => unit.character_id;
    public int U_UnitId => unit.u_unit_id;
    public int LoveLv => unit.love_lv;
    public string NameKana => unit.character_name_kana;

    /// <summary>The name of the character, without the addition that distinguishes her versions.</summary>
    public string NameOnly => Title.Split('《', '(')[0];
    public override string UnitIconPath => ItemModel.GetPath($"{StoryId}", (int)ItemType.Chara, (int)ItemThumbType.L);
    public override string PicturePath => UnitIconPath;

    /// <summary>Whether the row shows the character's name instead of her friendship level.</summary>
    public bool ShowsName { get; set; }
}
