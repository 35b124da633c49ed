namespace VEM.Network.Domain;

/// <summary>The character on an event's top screen.</summary>
public class EventTopUnitEntity
{
    public int unit_id;
    public int unit_illust_id;

    /// <summary>Above 1 shows the transformed picture.</summary>
    public int unit_view_type;
    public int x_coordinate;
    public int y_coordinate;

    /// <summary>Percent.</summary>
    public int scale;

    /// <summary>Voice lines for when the screen opens.</summary>
    public EventVoiceFileDataEntity[] play_voice_list = [];

    /// <summary>Voice lines for when the character is tapped.</summary>
    public EventVoiceFileDataEntity[] voice_list = [];
}

public class EventVoiceFileDataEntity
{
    public string voice_file_id = "";

    /// <summary>The face for the line; -1 keeps the current one.</summary>
    public int expression_id;
}
