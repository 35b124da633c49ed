namespace VEM.Network.Domain;

public class ProfileCharaListRepository : IResult
{
    public ProfileCharaListEntity result = new();
}

public class ProfileCharaListEntity
{
    public ProfileUnitDataEntity[] unit_list = [];
    public int is_release_icon_frame;
    public ProfileIconFrameDataEntity[] icon_frame_list = [];
}

public class ProfileUnitDataEntity
{
    public int unit_id;
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
}

public class ProfileChangeCharaRequest : IRequest<ProfileChangeCharaRepository>
{
    public int unit_id;

    /// <summary>1 default uniform, 2 battle uniform.</summary>
    public int unit_view_type;
}

public class ProfileChangeCharaRepository : IResult
{
    public ProfileChangeCharaEntity result = new();
}

public class ProfileChangeCharaEntity
{
    public ProfileUnitEntity profile_unit = new();
}
