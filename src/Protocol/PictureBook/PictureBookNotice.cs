namespace VEM.Network.Domain;

[Endpoint(ApiName.PictureBookEquipNotice)]
public class PictureBookEquipNoticeRepository : EmptyRepository;

/// <summary>Tells the server that the player has seen the new entries of a character.</summary>
[Endpoint(ApiName.PictureBookUnitNotice)]
public class PictureBookUnitNoticeRequest : IRequest<PictureBookUnitNoticeRepository>
{
    public int unit_id;

    /// <summary>1 voices, 2 directions.</summary>
    public int check_type;
}

[Endpoint(ApiName.PictureBookUnitNotice)]
public class PictureBookUnitNoticeRepository : EmptyRepository;

/// <summary>Tells the server that the player has seen the new stills.</summary>
[Endpoint(ApiName.PictureBookAlbumNotice)]
public class PictureBookAlubumNoticeRequest : IRequest<PictureBookAlbumNoticeRepository>
{
    /// <summary>1 stories, 2 characters.</summary>
    public int check_type;
}

[Endpoint(ApiName.PictureBookAlbumNotice)]
public class PictureBookAlbumNoticeRepository : EmptyRepository;
