namespace VEM.Network.Domain;

/// <summary>The characters of one camp.</summary>
public class PictureBookUnitListEntity
{
    /// <summary>1 human, 2 angel, 3 demon.</summary>
    public int camp;
    public int unit_count;
    public int max_unit_count;
    public PictureBookUnitEntity[] unit_list = [];
}

public class PictureBookUnitEntity
{
    public int unit_id;
    public int unit_illust_id;

    /// <summary>Above 0 shows the transformed picture.</summary>
    public int unit_view_type;
    public string character_name = "";
    public string full_name = "";
    public string unit_name = "";
    public int rarity;
    public int max_rarity;
    public int attr_type;
    public int camp;
    public int role;
    public string birthday = "";

    /// <summary>1 Aries to 12 Pisces; 0 none.</summary>
    public int constellation;
    public string guardian_star = "";
    public int affiliation;
    public int school_year;
    public string committee = "";
    public string club = "";
    public string hobby = "";
    public string cv = "";
    public string profile = "";
    public int voice_notice_flg;
    public PictureBookUnitVoiceEntity[] voice_list = [];
    public int direction_notice_flg;
    public PictureBookUnitDirectionEntity[] direction_list = [];
    public int is_get;
    public int notice_flg;
}

public class PictureBookUnitVoiceEntity
{
    public string voice_name = "";
    public string voice_id = "";
    public int is_unlock;
    public string unlock_condition = "";
    public int notice_flg;
}

/// <summary>A scene of the character that can be watched again.</summary>
public class PictureBookUnitDirectionEntity
{
    /// <summary>1 and 2 normal attacks, 3 EX skill, 4 transformation.</summary>
    public int direction_type;
    public int is_unlock;
    public string unlock_condition = "";
    public int notice_flg;
    public string dialogue = "";
    public int cut_in_pattern;
}
