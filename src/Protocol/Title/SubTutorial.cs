namespace VEM.Network.Domain;

/// <summary>Requests the pages of a screen's guide.</summary>
public class SubTutorialDataListRequest : IRequest<SubTutorialDataListRepository>
{
    public int sub_tutorial_id;
}

public class SubTutorialDataListRepository : IResult
{
    public SubTutorialDataListEntity result = new();
}

public class SubTutorialDataListEntity
{
    public SubTutorialDataEntity[] img_list = [];
}

public class SubTutorialDataEntity
{
    public string sub_tutorial_img_id = "";
}

/// <summary>Whether the player has seen a guide.</summary>
public class SubTutorialStatusEntity
{
    public int sub_tutorial_id;
    public int is_viewed;
}
