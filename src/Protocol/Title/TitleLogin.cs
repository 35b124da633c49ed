namespace VEM.Network.Domain;

public class TitleLoginRepository : IResult
{
    public TitleLoginEntity result = new();
}

public class TitleLoginEntity
{
    public BgEntity[] bg_list = [];

    /// <summary>What is shown and played during the download; null keeps the title.</summary>
    public TitleDownloadDataEntity? download_data;
    public string title_movie_url = "";
    public string title_movie_tutorial_url = "";

    /// <summary>The built-in movie to play.</summary>
    public string title_movie_file_name = "";
}

public class TitleDownloadDataEntity
{
    public string bgm_id = "";
    public string[] sub_tutorial_img_list = [];
}
