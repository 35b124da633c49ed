namespace VEM.Network.Domain;

public class ProfileIconFrameDetailRequest : IRequest<ProfileIconFrameDetailRepository>
{
    public int icon_frame_id;
}

public class ProfileIconFrameDetailRepository : IResult
{
    public ProfileIconFrameDetailEntity result = new();
}

/// <summary>A frame for a player's icon.</summary>
public class ProfileIconFrameDataEntity
{
    public int icon_frame_id;
    public string icon_frame_name = "";
    public string illust_id = "";
    public int is_skeleton;
    public string unlock_condition_text = "";
    public int is_have;
}

public class ProfileIconFrameDetailEntity : ProfileIconFrameDataEntity;

public class ProfileChangeIconFrameRequest : IRequest<ProfileChangeIconFrameRepository>
{
    /// <summary>0 removes the frame.</summary>
    public int icon_frame_id;
}

public class ProfileChangeIconFrameRepository : EmptyRepository;
