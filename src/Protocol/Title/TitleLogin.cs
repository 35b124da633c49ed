namespace VEM.Network.Domain;

[Endpoint(ApiName.TitleLogin)]
public class TitleLoginRepository : IResult
{
    public TitleLoginEntity result = new();
}

public class TitleLoginEntity
{
    public BgEntity[] bg_list = [];

    /// <summary>What to show and play while the resources download; null leaves the title as it is.</summary>
    public TitleDownloadDataEntity? download_data;
    public string title_movie_url = "";
    public string title_movie_tutorial_url = "";

    /// <summary>The built-in film to play.</summary>
    public string title_movie_file_name = "";
}

public class TitleDownloadDataEntity
{
    public string bgm_id = "";
    public string[] sub_tutorial_img_list = [];
}
