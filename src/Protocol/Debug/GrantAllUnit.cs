/*
 * Asks with a pfm_user_id and gets back a game_token; the types are nested, which keeps their
 * short names out of the namespace.
 */
namespace VEM.Network.Domain;

/// <summary>Gives the player every character.</summary>
public static class GrantAllUnit
{
    public class Request : IRequest<Repository>
    {
        public int pfm_user_id;
    }

    public class Repository : IResult
    {
        public Entity result = new();
    }

    public class Entity
    {
        public string game_token = "";
    }
}
