namespace VEM.Network.Domain;

/// <summary>The season pass button of the home screen.</summary>
public class HomeSeasonPassBtnEntity
{
    /// <summary>0 or less if there is no current pass.</summary>
    public int season_pass_id;
    public int is_batch;
    public int batch_count;

    /// <summary>The screen's layout, from 1.</summary>
    public int layout_pattern;
}

/// <summary>The season pass button of the mission screen.</summary>
public class MissionSeasonPassDataEntity
{
    /// <summary>-1 if there is no current pass.</summary>
    public int season_pass_id = -1;
    public int is_batch;
    public int batch_count;
    public string limit_date_text = "";

    /// <summary>The screen's layout, from 1.</summary>
    public int layout_pattern;
}
