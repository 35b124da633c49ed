namespace VEM.Network.Domain;

/// <summary>A character on the home screen.</summary>
public class HomeUnitEntity
{
    /// <summary>Counted from 1; the fourth place is the reporter's.</summary>
    public int position;

    /// <summary>0 leaves the place as it is.</summary>
    public int unit_illust_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;

    /// <summary>Spoken as a greeting.</summary>
    public HomeUnitVoiceEntity[] play_voice_list = [];

    /// <summary>Spoken at a tap.</summary>
    public HomeUnitVoiceEntity[] voice_list = [];
    public HomeUnitAdvEntity adv_info = new();
}

public class HomeUnitVoiceEntity
{
    /// <summary>Unlocks the voice; <see cref="voice_id"/> names its sound file.</summary>
    public int id;
    public int priority;
    public string voice_id = "";
    public int expression_id;
    public int is_book_unlock;
}

public class HomeUnitAdvEntity
{
    /// <summary>0 for none.</summary>
    public int adv_id;
    public int notice_flg;
}
