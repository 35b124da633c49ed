namespace VEM.Core;

/// <summary>An object that exists once, made when it is first asked for.</summary>
public abstract class Singleton<T>
    where T : Singleton<T>, new()
{
    static T? instance;

    public static T Instance => instance ??= new T();
}
