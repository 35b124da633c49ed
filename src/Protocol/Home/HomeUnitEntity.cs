namespace VEM.Network.Domain;

/// <summary>A character on the home screen.</summary>
public class HomeUnitEntity
{
    /// <summary>Counted from 1. The fourth position is that of the reporter.</summary>
    public int position;

    /// <summary>0 doesn't change the position.</summary>
    public int unit_illust_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;

    /// <summary>Voice lines for the greeting.</summary>
    public HomeUnitVoiceEntity[] play_voice_list = [];

    /// <summary>Voice lines for when she is tapped.</summary>
    public HomeUnitVoiceEntity[] voice_list = [];
    public HomeUnitAdvEntity adv_info = new();
}

public class HomeUnitVoiceEntity
{
    /// <summary>The id for unlocking the voice. <see cref="voice_id"/> is its sound file.</summary>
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
